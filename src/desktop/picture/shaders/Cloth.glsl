// Plain clothes. The picture says where each of three colours lies; the corner's red is the light that reaches it.
uniform vec4 _BaseColor = vec4(1.0);
uniform vec4 _Color = vec4(0.0);
uniform vec4 _ShirtColour1 = vec4(0.9, 0.9, 0.9, 1.0);
uniform vec4 _ShirtColour2 = vec4(1.0);
uniform vec4 _ShirtColour3 = vec4(1.0);
#ifdef TEXTURED
uniform sampler2D _BaseMap;
#endif

void main()
{
    vec3 albedo = _ShirtColour1.rgb;
#ifdef TEXTURED
    vec3 shares = texture(_BaseMap, uv).rgb;
    albedo = albedo * shares.r + _ShirtColour2.rgb * shares.g + _ShirtColour3.rgb * shares.b;
#endif
    albedo = albedo * _BaseColor.rgb * 0.9 + 0.05;
    pixel = shown(litPerson(albedo, position, normalize(normal), colour.rrr, 0.006, sunOnPerson()), 1.0);
    pixel = glowing(pixel, _Color.rgb);
}
