in vec3 position;
in vec3 normal;
in vec2 uv;
in vec4 colour;

out vec4 pixel;

uniform sampler2DShadow shadowMap;

float sunShare(vec3 at, vec3 facing)
{
#ifdef NO_SHADOWS
    return 1.0;
#else
    vec3 place = (toShadow * vec4(at + facing * 0.04, 1.0)).xyz;
    float reach = sun.w;
    float lit = texture(shadowMap, place + vec3(-reach, -reach * 0.4, 0.0))
        + texture(shadowMap, place + vec3(reach * 0.4, -reach, 0.0))
        + texture(shadowMap, place + vec3(reach, reach * 0.4, 0.0))
        + texture(shadowMap, place + vec3(-reach * 0.4, reach, 0.0));
    return lit * 0.25;
#endif
}

// Light falls softly round the edge between day and shade; what looks up has the sky's light, what looks down the grass's.
vec3 lit(vec3 albedo, vec3 facing, float gloss, float openness)
{
    vec3 toEye = eye.xyz - position;
    float distanceSquared = dot(toEye, toEye);
    toEye *= inversesqrt(distanceSquared);
    float towards = dot(facing, towardsSun.xyz);
    float direct = clamp(towards * 0.85 + 0.15, 0.0, 1.0) * sunShare(position, facing);
    vec3 ambient = mix(bounceLight.rgb, skyLight.rgb, facing.y * 0.5 + 0.5) * openness;
    vec3 light = albedo * (sun.rgb * direct + ambient);
    if (gloss > 0.0)
    {
        vec3 halfway = normalize(toEye + towardsSun.xyz);
        float shine = max(dot(facing, halfway), 0.0);
        shine *= shine; shine *= shine; shine *= shine; shine *= shine;
        float rim = 1.0 - max(dot(facing, toEye), 0.0);
        light += gloss * (sun.rgb * (shine * direct) + skyLight.rgb * (rim * rim * rim * openness));
    }
    float far = distanceSquared * towardsSun.w;
    return mix(light, haze.rgb, far / (1.0 + far));
}

// Bright parts are bent under white instead of being cut off; the square root stands for the screen's own curve.
vec4 shown(vec3 light, float alpha)
{
    light = light * (1.0 + light * 0.12) / (1.0 + light * 0.32);
    return vec4(sqrt(light), alpha);
}
