// The share of the sun that a ring of roofs lets through to a place, with an edge so many metres wide.
float inTheOpen(vec3 at, float softness)
{
    vec2 atRoof = at.xz + towardsSun.xz * ((roofOpening.w - at.y) / towardsSun.y);
    float under = length(max(abs(atRoof) - roofOpening.xy + roofOpening.z, 0.0)) - roofOpening.z;
    return at.y >= roofOpening.w || roofOpening.w == 0.0 ? 1.0 : clamp(0.6 - under / softness, 0.36, 1.0);
}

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

// People are lit to be read: the side away from the sun has a soft light from the viewer, and their outline a thin rim.
vec3 litPerson(vec3 albedo, vec3 at, vec3 facing, vec3 open, float gloss, float sunShare)
{
    vec3 toEye = eye.xyz - at;
    float far = dot(toEye, toEye) * towardsSun.w;
    toEye = normalize(toEye);
    float front = max(dot(facing, toEye), 0.0), up = facing.y * 0.5 + 0.5;
    float direct = smoothstep(-0.25, 0.95, dot(facing, towardsSun.xyz)) * sunShare;
    vec3 around = mix(bounceLight.rgb, skyLight.rgb, up);
    around = mix(around, vec3(dot(around, vec3(0.4, 0.4, 0.3))), 0.6) + sun.rgb * (0.15 * front * front * (1.0 - direct));
    vec3 key = mix(sun.rgb, sun.ggg, 0.45);
    vec3 light = albedo * albedo * (key * (0.9 * direct) * (0.45 + 0.55 * open) + around * (0.88 * open));
    // Pale skin and white shirts keep their form in the sun.
    light /= 1.0 + 0.2 * light * light;

    float shine = max(dot(facing, normalize(toEye + towardsSun.xyz)), 0.0);
    shine *= shine; shine *= shine; shine *= shine; shine *= shine;
    float rim = 1.0 - front;
    rim *= rim * rim * up * open.r;
    light += sun.rgb * (gloss * shine * direct) + (skyLight.rgb + sun.rgb * 0.25) * (albedo * 0.7 + 0.15) * rim;
    return mix(light, haze.rgb, far / (1.0 + far));
}
