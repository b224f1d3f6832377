uniform sampler2D Texture2D_b39babd7402e4d9db55071ecf472ee29;
uniform vec4 Color_8d692324eca64d38beb925b5809eeed0 = vec4(1.0);
uniform vec4 _Cut = vec4(1.5, 0.1, 0.0, 0.0);   // width to height, metres of wave, design

void main()
{
    vec3 club = Color_8d692324eca64d38beb925b5809eeed0.rgb;
    vec3 other = dot(club, vec3(0.3, 0.59, 0.11)) > 0.65 ? vec3(0.13, 0.15, 0.22) : vec3(0.88);
    vec2 at = (uv - 0.5) * vec2(_Cut.x, 1.0);
    // Bars at the ends, bands above and below, or a sash.
    float edge = _Cut.z < 0.5 ? 0.14 - abs(abs(at.x) - 1.05) : _Cut.z < 1.5 ? abs(at.y) - 0.38 : 0.17 - abs(at.y + at.x * 0.65);
    vec3 cloth = mix(club, other, clamp(edge / fwidth(edge) + 0.5, 0.0, 1.0));
    vec4 badge = texture(Texture2D_b39babd7402e4d9db55071ecf472ee29, at / 0.7 + 0.5);
    cloth = mix(cloth, badge.rgb, badge.a * step(max(abs(at.x), abs(at.y)), 0.35));
    pixel = vec4(mix(vec3(0.62, 0.64, 0.67), cloth, colour.a) * colour.rgb, 1.0);
}

#vertex
uniform vec4 _Cut = vec4(1.5, 0.1, 0.0, 0.0);

void corner()
{
    float phase = eye.w * 3.1 - uv.x * 7.0 + uv.y * 1.6 + toWorld[3].x + toWorld[3].z, free = min(uv.x * 1.6 + 0.05, 1.0);
    position += (normal * sin(phase) + vec3(0.0, cos(phase * 0.5) * 0.4, 0.0)) * _Cut.y * free;
    // Nobody waves a flag before the cameras that look over the main stand.
    if (toWorld[3].z < 0.0 && eye.z < toWorld[3].z)
        position = toWorld[3].xyz;
    colour.rgb = sqrt(skyLight.rgb * 0.7 + 0.08 + sun.rgb * 0.22 * inTheOpen(position, 5.0)) * (0.92 + 0.13 * cos(phase) * free);
}
