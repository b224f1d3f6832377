// uv: the place as seen from the whorl. colour: light, how far from the root, strength of the strands, cover of the skin.
uniform vec4 _Hair_Colour = vec4(0.3, 0.2, 0.1, 1.0);
uniform vec4 _Root_Colour = vec4(0.1, 0.06, 0.03, 1.0);
uniform vec4 _SkinColour = vec4(1.0);
uniform vec4 _Root_Darkness = vec4(1.0);
uniform vec4 _Root_Contrast = vec4(1.0);
uniform vec4 _Root_Offset = vec4(0.0);
uniform vec4 _Root_AO = vec4(3.0);

void main()
{
    float around = atan(uv.x, uv.y), reach = length(uv);
    float sharp = clamp(1.4 - length(fwidth(uv)) / (reach + 0.001) * 34.0, 0.0, 1.0);
    float strands = sin(around * 83.0 + sin(around * 31.0 + reach * 40.0) * 2.0) * sharp + sin(around * 29.0 + sin(around * 13.0) * 2.5);
    strands *= colour.b;

    float tip = 0.6 + (colour.g - 0.6) * (0.2 + 0.08 * _Root_Contrast.x) - 0.04 * _Root_Offset.x + strands * 0.07;
    vec3 hair = mix(_Root_Colour.rgb, _Hair_Colour.rgb, tip) * (1.0 - 0.05 * _Root_Darkness.x * (1.0 - colour.g));
    // Black hair would have no form without a little sheen.
    hair = hair * (1.0 + strands * 0.035) + vec3(0.06, 0.05, 0.075) + strands * 0.012;
    vec3 open = vec3(1.0 - (1.0 - colour.r) * (0.7 + 0.06 * _Root_AO.x) * colour.a);
    vec3 albedo = mix(_SkinColour.rgb * vec3(0.99, 0.955, 0.94), hair * 0.88, colour.a);
    pixel = shown(litPerson(albedo, position, normalize(normal), open, 0.008, sunOnPerson()), 1.0);
}
