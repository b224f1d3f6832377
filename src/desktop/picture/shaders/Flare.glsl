// A puff of smoke that glows while it is near its flare.
uniform vec4 _BaseColor = vec4(1.0), _EmissionColor = vec4(1.0);

// A light colour would burn out to white, so most of the white in it is left out.
vec3 vivid(vec3 light)
{
    float top = max(light.r, max(light.g, light.b)), white = 0.85 * min(light.r, min(light.g, light.b));
    return (light - white) * top / max(top - white, 0.01);
}

void main()
{
    vec2 at = uv * 2.0 - 1.0;
    float puff = max(1.0 - dot(at, at), 0.0), heat = colour.r * puff * puff;
    vec3 smoke = mix(vivid(_BaseColor.rgb), vec3(0.85), 0.2), glow = vivid(_EmissionColor.rgb);
    pixel = vec4(smoke + (glow + vec3(0.9, 0.7, 0.45) * glow.r) * heat, puff * puff * colour.a * (0.42 + heat));
}

#vertex
void corner()
{
    position.y += 0.9;
    colour.r = clamp(1.15 - (position.y - toWorld[3].y) * 0.36, 0.0, 1.0);
}
