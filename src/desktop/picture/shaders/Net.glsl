// A net of square meshes; far away, where single threads are thinner than a pixel, it turns into a veil.
uniform vec4 _Color = vec4(0.95, 0.96, 0.98, 1.0);

void main()
{
    const float mesh = 0.13, thread = 0.011;
    vec2 at = abs(fract(uv / mesh) - 0.5) * mesh;
    vec2 width = fwidth(uv) + 0.0001;
    vec2 cover = min(clamp((thread * 0.5 - (mesh * 0.5 - at)) / width + 0.5, 0.0, 1.0), thread / width);
    cover = mix(cover, vec2(thread / mesh), clamp(width / mesh * 1.5 - 0.3, 0.0, 1.0));
    float alpha = 1.0 - (1.0 - cover.x) * (1.0 - cover.y);
    pixel = shown(lit(_Color.rgb * _Color.rgb, position, vec3(0.0, 1.0, 0.0), 0.0, 1.0), alpha * 0.9);
}
