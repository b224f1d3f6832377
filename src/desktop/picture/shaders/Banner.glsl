// Three badges side by side; uv is counted in heights from the middle.
uniform sampler2D HomeBadge, AwayBadge, LeagueBadge;

vec3 badged(vec3 cloth, sampler2D badge, float middle, float size)
{
    vec2 at = (uv - vec2(middle, 0.0)) / size;
    vec4 paint = texture(badge, at + 0.5);
    return mix(cloth, paint.rgb, paint.a * step(max(abs(at.x), abs(at.y)), 0.5));
}

void main()
{
    vec3 cloth = mix(vec3(0.13, 0.19, 0.31), vec3(0.05, 0.08, 0.14), uv.y + 0.5);
    pixel = vec4(badged(badged(badged(cloth, HomeBadge, -0.7, 0.82), AwayBadge, 0.7, 0.82), LeagueBadge, 0.0, 0.56) * 0.88, 1.0);
}

#vertex
void corner() { uv = (uv - 0.5) * vec2(3.0 * length(toWorld[0].xyz), 1.0); }
