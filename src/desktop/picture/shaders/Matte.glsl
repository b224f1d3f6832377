// For large, still things in the background: light is worked out at the corners only.
#ifdef TEXTURED
uniform sampler2D _BaseMap;
#endif

void main()
{
#ifdef TEXTURED
    pixel = vec4(texture(_BaseMap, uv).rgb * colour.rgb, 1.0);
#else
    pixel = colour;
#endif
}

#vertex
// Seats and dugouts each have a name of their own for it.
uniform vec4 _Color = vec4(1.0), _BaseColor = vec4(1.0), Color_FD4BD081 = vec4(1.0);

void corner()
{
    vec3 albedo = colour.rgb * mix(vec3(1.0), _Color.rgb * _BaseColor.rgb * Color_FD4BD081.rgb, colour.a);
    colour = shown(lit(albedo * albedo, position, normalize(normal), 0.0, inTheOpen(position, 4.0)), 1.0);
}
