// colour: the light that reaches a crease, and in its alpha whether the pictures (a face, a boot) cover the place.
uniform vec4 _SkinColour = vec4(1.0);
uniform vec4 _BaseColor = vec4(1.0);
uniform sampler2D _BaseMap;
uniform sampler2D Texture2D_0f17acb2594840778d4ea6e5ec795748;

void main()
{
    vec4 complexion = texture(Texture2D_0f17acb2594840778d4ea6e5ec795748, uv), paint = texture(_BaseMap, uv, -0.4);
    vec3 albedo = _SkinColour.rgb * _BaseColor.rgb;
    albedo *= mix(vec3(1.0), complexion.rgb, complexion.a * colour.a);
    albedo = mix(albedo, paint.rgb, paint.a * colour.a);
    // Light that went into the skin comes out warm.
    pixel = shown(litPerson(albedo * 0.96, position, normalize(normal), colour.rgb * vec3(1.12, 0.98, 0.92), 0.035, sunOnPerson()), 1.0);
}
