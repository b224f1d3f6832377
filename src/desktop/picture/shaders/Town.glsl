// The club's map. The two long names are those by which its buildings set night and the club's colour.
uniform vec4 _Reveal_Dissolve_Threshold = vec4(5.0);
uniform vec4 _Height = vec4(1000.0);
uniform vec4 _Blend_Ground_Plane = vec4(1.0);
uniform vec4 _EMISSION = vec4(0.0);
uniform vec4 Boolean_19cfcd0109ae40fdb9a35bcbed7e2e9f = vec4(0.0);
uniform vec4 Color_8d692324eca64d38beb925b5809eeed0 = vec4(1.0);

void main()
{
    // Walls rise brick by brick; a threshold of 5 is the whole height.
    float built = _Reveal_Dissolve_Threshold.x / 5.0;
    if (built < 1.0)
    {
        float brick = fract(sin(dot(floor(position.xz * 2.0), vec2(12.9, 78.2))) * 437.5);
        if (position.y > built * _Height.x + 0.1 + 0.2 * brick)
            discard;
    }

    vec3 albedo = colour.rgb * mix(vec3(1.0), Color_8d692324eca64d38beb925b5809eeed0.rgb, colour.a);
    albedo = mix(vec3(0.47, 0.36, 0.25), albedo, 0.25 + 0.75 * _Blend_Ground_Plane.x);
    vec3 facing = normalize(gl_FrontFacing ? normal : -normal);
    float night = max(_EMISSION.x, Boolean_19cfcd0109ae40fdb9a35bcbed7e2e9f.x);

    // Windows and lamps are marked by coordinates beyond the picture. By day they only catch the low sun.
    float glow = step(1.5, uv.x) * (0.35 + 0.9 * night);
    albedo *= albedo;
    pixel = shown(lit(albedo, position, facing, 0.0, sunShare(position, facing, true)) + albedo * glow, 1.0);
}
