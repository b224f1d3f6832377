// A flat figure: red, green and blue of the picture take the first three colours, what is black the fourth.
uniform vec4 _MaskColor1 = vec4(1.0);
uniform vec4 _MaskColor2 = vec4(1.0);
uniform vec4 _MaskColor3 = vec4(1.0);
uniform vec4 _MaskColor4 = vec4(1.0);
uniform sampler2D _BaseMap;

void main()
{
    vec4 mask = texture(_BaseMap, uv);
    vec3 worn = _MaskColor1.rgb * mask.r + _MaskColor2.rgb * mask.g + _MaskColor3.rgb * mask.b;
    pixel = vec4(worn + _MaskColor4.rgb * (1.0 - mask.r - mask.g - mask.b), mask.a);
}
