layout(location = 0) in vec3 atPosition;
layout(location = 1) in vec3 atNormal;
layout(location = 2) in vec2 atUv;
layout(location = 3) in vec4 atColour;
layout(location = 4) in uvec4 atBones;
#ifdef COPIES
layout(location = 5) in vec4 atPlace;
layout(location = 6) in vec3 atScale;
layout(location = 7) in vec4 atTint;
#endif

uniform mat4 toWorld;
#ifdef SKINNED
uniform vec4 bones[63];
#endif

out vec3 position;
out vec3 normal;
out vec2 uv;
out vec4 colour;

#ifdef MOVES
void move(inout vec3 place, inout vec3 facing);
#endif

void main()
{
    vec4 place = vec4(atPosition, 1.0);
    vec3 facing = atNormal;
#ifdef SKINNED
    float share = float(atBones.z) * (1.0 / 255.0);
    int first = int(atBones.x) * 3, second = int(atBones.y) * 3;
    vec4 x = mix(bones[first], bones[second], share);
    vec4 y = mix(bones[first + 1], bones[second + 1], share);
    vec4 z = mix(bones[first + 2], bones[second + 2], share);
    place.xyz = vec3(dot(x, place), dot(y, place), dot(z, place));
    facing = vec3(dot(x.xyz, facing), dot(y.xyz, facing), dot(z.xyz, facing));
#endif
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
#ifdef MOVES
    move(position, normal);
#endif
    gl_Position = toScreen * vec4(position, 1.0);
}
