in vec3 position;
in vec3 normal;
in vec2 uv;
in vec4 colour;

out vec4 pixel;

uniform sampler2DShadow shadowMap;

// The share of the sun that reaches a place. Every look into the map costs, so there are two at most.
float sunShare(vec3 at, vec3 facing, bool isSoft)
{
#ifdef NO_SHADOWS
    return 1.0;
#else
    vec3 place = (toShadow * vec4(at + facing * 0.04, 1.0)).xyz;
    if (!isSoft)
        return texture(shadowMap, place);
    vec3 aside = vec3(sun.w, sun.w * 0.5, 0.0);
    return (texture(shadowMap, place + aside) + texture(shadowMap, place - aside)) * 0.5;
#endif
}

// The map is too coarse for a person's shadow on himself, so it is asked a step towards the sun.
float sunOnPerson() { return sunShare(position + towardsSun.xyz * 0.6, vec3(0.0), false); }
