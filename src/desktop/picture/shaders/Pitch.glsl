uniform vec4 _Light = vec4(0.36, 0.56, 0.21, 1.0);
uniform vec4 _Dark = vec4(0.29, 0.48, 0.17, 1.0);
uniform vec4 _Bands = vec4(18.0, 0.0, 0.0, 0.0);   // along the pitch, across it

const vec2 half_ = vec2(45.0, 32.0);
const float lineHalf = 0.06;

// How much of the pixel a line covers whose middle is d away.
float cover(float d)
{
    float width = fwidth(d) + 0.0001;
    return min(clamp((lineHalf - abs(d)) / width + 0.5, 0.0, 1.0), 2.0 * lineHalf / width);
}

float lines(vec2 p)
{
    vec2 q = abs(p);
    float fromSpot = length(q - vec2(34.0, 0.0)), fromMiddle = length(q);
    // What would run on beyond the pitch.
    float white = max(cover(q.x) * step(q.y, half_.y), max(cover(max(28.5 - q.x, q.y - 20.15)), cover(max(39.5 - q.x, q.y - 9.15))));
    white = max(white, cover(length(q - half_) - 1.0) * step(q.y, half_.y));
    white *= step(q.x, half_.x);
    white = max(white, cover(max(q.x - half_.x, q.y - half_.y)));
    white = max(white, cover(fromMiddle - 9.15));
    white = max(white, cover(fromSpot - 9.15) * step(q.x, 28.5));
    float spots = min(fromMiddle, fromSpot);
    return max(white, clamp((0.13 - spots) / (fwidth(spots) + 0.0001) + 0.5, 0.0, 1.0));
}

float band(float at, float count, float size)
{
    float wave = abs(fract(at * count / size * 0.5) - 0.5) * 2.0 - 0.5;
    float soft = max(fwidth(wave), 0.02);
    return clamp(wave / soft + 0.5, 0.0, 1.0);
}

void main()
{
    vec2 p = position.xz;
    float stripe = band(p.x + 45.0, _Bands.x, 90.0);
    if (_Bands.y > 0.0)
        stripe = mix(stripe, 1.0 - stripe, band(p.y + 32.0, _Bands.y, 64.0));
    vec3 grass = mix(_Dark.rgb, _Light.rgb, stripe);
    // Worn and watered places, then blades where they are near enough to be seen.
    float patches = sin(p.x * 0.31 + sin(p.y * 0.23) * 2.0) * sin(p.y * 0.27 + sin(p.x * 0.17) * 2.0);
    vec2 blade = floor(p * vec2(90.0, 34.0) + sin(p.yx * 9.0) * 0.8);
    float blades = fract(sin(dot(blade, vec2(12.9898, 78.233))) * 43758.5453) - 0.5;
    float near = clamp(1.0 - fwidth(p.x + p.y) * 26.0, 0.0, 1.0);
    grass *= 1.0 + patches * 0.035 + blades * near * 0.16;
    vec3 albedo = mix(grass * grass, vec3(0.86), lines(p) * 0.92);
    vec3 up = vec3(0.0, 1.0, 0.0);
    pixel = shown(lit(albedo, position, up, 0.0, sunShare(position, up, true)), 1.0);
}
