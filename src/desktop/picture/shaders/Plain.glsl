// Lines, marks and lights that shine by themselves.
uniform vec4 _Color = vec4(1.0);
#ifdef TEXTURED
uniform sampler2D _BaseMap;
#endif

void main()
{
    vec4 paint = colour * _Color;
#ifdef TEXTURED
    paint *= texture(_BaseMap, uv);
#endif
    pixel = paint;
}
