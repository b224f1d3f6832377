in vec3 position;
in vec3 normal;
in vec2 uv;
in vec4 colour;

out vec4 pixel;

uniform sampler2DShadow shadowMap;

// The share of the sun that people and things let through to a place. Where the processor draws, every look into the map costs,
// so there are two at most.
float fromMap(vec3 at, vec3 facing, bool isSoft)
{
#ifdef NO_SHADOWS
    return 1.0;
#else
    vec3 place = (toShadow * vec4(at + facing * 0.04, 1.0)).xyz;
#ifdef SOFT
    const int looks = 8;
    float first = fract(52.9829189 * fract(dot(gl_FragCoord.xy, vec2(0.06711056, 0.00583715)))) * 6.2831853, open = 0.0;
    for (int i = 0; i < looks; i++)
    {
        float turn = first + float(i) * 2.39996;
        open += texture(shadowMap, place + vec3(cos(turn), sin(turn), 0.0) * (sun.w * 2.2 * sqrt((float(i) + 0.5) / float(looks))));
    }
    return open / float(looks);
#endif
    if (!isSoft)
        return texture(shadowMap, place);
    vec3 aside = vec3(sun.w, sun.w * 0.5, 0.0);
    return (texture(shadowMap, place + aside) + texture(shadowMap, place - aside)) * 0.5;
#endif
}

float sunShare(vec3 at, vec3 facing, bool isSoft) { return fromMap(at, facing, isSoft) * inTheOpen(at, 1.3); }

// The map is asked a step towards the sun, for it may be too coarse for a person's shadow on himself.
// No shade takes all of it: he must still be told from the grass.
float sunOnPerson() { return 0.25 + 0.75 * sunShare(position + towardsSun.xyz * skyLight.w, vec3(0.0), false); }

// Light from within, strongest at the outline, so that the colours below still show.
vec4 glowing(vec4 surface, vec3 emission)
{
    float edge = 1.0 - abs(dot(normalize(normal), normalize(eye.xyz - position)));
    vec3 light = emission * (0.025 + 2.5 * edge * edge * edge);
    light /= 1.0 + light;
    return vec4(surface.rgb * (1.0 - max(light.r, max(light.g, light.b))) + light, surface.a);
}
