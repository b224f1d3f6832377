// Light falls softly round the edge between day and shade; what looks up has the sky's light, what looks down the grass's.
vec3 lit(vec3 albedo, vec3 at, vec3 facing, float gloss, float sunShare)
{
    vec3 toEye = eye.xyz - at;
    float distanceSquared = dot(toEye, toEye);
    float direct = clamp(dot(facing, towardsSun.xyz) * 0.85 + 0.15, 0.0, 1.0) * sunShare;
    vec3 ambient = mix(bounceLight.rgb, skyLight.rgb, facing.y * 0.5 + 0.5);
    vec3 light = albedo * (sun.rgb * direct + ambient);
    if (gloss > 0.0)
    {
        toEye *= inversesqrt(distanceSquared);
        float shine = max(dot(facing, normalize(toEye + towardsSun.xyz)), 0.0);
        shine *= shine; shine *= shine; shine *= shine; shine *= shine;
        float rim = 1.0 - max(dot(facing, toEye), 0.0);
        light += gloss * (sun.rgb * (shine * direct) + skyLight.rgb * (rim * rim * rim));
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
