uniform vec4 _Color = vec4(1.0);
uniform vec4 _Gloss = vec4(0.0);
uniform vec4 _EmissionColor = vec4(0.0);
#ifdef TEXTURED
uniform sampler2D _BaseMap;
#endif

void main()
{
    vec3 albedo = colour.rgb * mix(vec3(1.0), _Color.rgb, colour.a);
#ifdef TEXTURED
    vec4 paint = texture(_BaseMap, uv);
    albedo = mix(albedo, paint.rgb, paint.a);
#endif
    vec3 facing = normalize(gl_FrontFacing ? normal : -normal);
    float share = sunShare(position, facing, false);
    pixel = shown(lit(albedo * albedo, position, facing, _Gloss.x, share) + _EmissionColor.rgb, _Color.a);
}
