// A burning streak. uv.x runs across it; the corner's alpha rises from its tail to its head.
// The colours may be far brighter than white: only their hue counts.
uniform vec4 _Color = vec4(1.0), _Color2 = vec4(1.0);

vec3 hue(vec4 light) { return light.rgb / max(max(light.r, light.g), max(light.b, 0.001)); }

void main()
{
    float along = position.x * 1.3 + position.z * 1.7, across = uv.x * 2.0 - 1.0;
    float licks = sin(along * 2.3 + across * 5.0 + eye.w * 21.0) * sin(along * 1.1 - across * 7.0 - eye.w * 13.0);
    float heat = (1.0 - abs(across)) * sqrt(colour.a) * (1.0 + licks * 0.45 * (1.3 - colour.a));
    vec3 rim = hue(_Color), body = hue(_Color2);
    // Pure blue is too dark to be taken for light.
    body += vec3(0.1, 0.5, 0.0) * body.b * (1.0 - body.g) + vec3(0.0, 0.25, 0.0) * body.r + vec3(0.45, 0.0, 0.15) * body.g;
    vec3 fire = mix(mix(rim, min(body, 1.0), smoothstep(0.15, 0.5, heat)), vec3(1.0), smoothstep(0.55, 0.95, heat));
    pixel = vec4(fire, smoothstep(0.02, 0.35, heat) * 0.95);
}
