layout(location = 0) in vec3 atPosition;
layout(location = 1) in vec3 atNormal;
layout(location = 2) in vec2 atUv;
layout(location = 3) in vec4 atColour;
#ifdef COPIES
layout(location = 4) in vec4 atPlace;
layout(location = 5) in vec3 atScale;
layout(location = 6) in vec4 atTint;
#endif

uniform mat4 toWorld;

out vec3 position;
out vec3 normal;
out vec2 uv;
out vec4 colour;

#ifdef HAS_CORNER
void corner();
#endif

void main()
{
    vec4 place = vec4(atPosition, 1.0);
    vec3 facing = atNormal;
    colour = atColour;
#ifdef COPIES
    float s = sin(atPlace.w), c = cos(atPlace.w);
    vec3 scaled = place.xyz * atScale;
    place.xyz = vec3(c * scaled.x + s * scaled.z, scaled.y, c * scaled.z - s * scaled.x) + atPlace.xyz;
    facing = vec3(c * facing.x + s * facing.z, facing.y, c * facing.z - s * facing.x);
    colour.rgb *= mix(vec3(1.0), atTint.rgb, atColour.a);
#else
    place = toWorld * place;
    facing = mat3(toWorld) * facing;
#endif
    uv = atUv;
    position = place.xyz;
    normal = facing;
#ifdef HAS_CORNER
    corner();
#endif
    gl_Position = toScreen * vec4(position, 1.0);
}
