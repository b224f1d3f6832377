// A round speck of light, white in its heart. With _Ring it is hollow up to that share of its radius.
uniform vec4 _Heart = vec4(0.35), _Ring = vec4(0.0);

void main()
{
    float away = length(uv * 2.0 - 1.0), near = clamp(1.0 - abs(away - _Ring.x) / (1.0 - _Ring.x), 0.0, 1.0);
    pixel = vec4(mix(colour.rgb, vec3(1.0), min(near * near * _Heart.x * 2.0, 1.0)), colour.a * near * (0.6 + 0.4 * near));
}
