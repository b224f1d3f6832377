void main()
{
    vec3 way = normalize(position - eye.xyz);
    float height = max(way.y, 0.0);
    float towards = max(dot(way, towardsSun.xyz), 0.0);
    vec3 light = mix(haze.rgb, skyTop.rgb, 1.0 - (1.0 - height) * (1.0 - height) * (1.0 - height));
    // Thin clouds, drawn out along the wind and gone towards the horizon.
    vec2 at = way.xz / (height + 0.12) * 1.6 + eye.w * 0.004;
    float cloud = sin(at.x * 1.7 + sin(at.y * 2.3)) * sin(at.y * 1.9 + sin(at.x * 1.3 + 1.0))
        + 0.5 * sin(at.x * 4.3 + sin(at.y * 5.1) * 1.3) * sin(at.y * 3.7);
    light = mix(light, vec3(1.0, 0.97, 0.93), clamp(cloud, 0.0, 1.0) * clamp(height * 4.0, 0.0, 1.0) * 0.35);
    float glow = towards * towards; glow *= glow; glow *= glow;
    light += sun.rgb * (glow * 0.12 + smoothstep(0.9994, 0.9998, towards));
    pixel = shown(light, 1.0);
}
