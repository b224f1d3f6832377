// The pattern covers the lawn: red is the mowing, green the wear, blue the grain.
uniform sampler2D _PatternTex;
uniform vec4 _Light = vec4(0.385, 0.565, 0.235, 1.0);
uniform vec4 _Dark = vec4(0.305, 0.485, 0.195, 1.0);
uniform vec4 _Earth = vec4(0.52, 0.49, 0.30, 1.0);

const vec2 half_ = vec2(45.0, 32.0);
const float lineHalf = 0.06;

// How much of the pixel a line covers whose middle is d away.
float cover(float d, float width)
{
    return min(clamp((lineHalf - abs(d)) / width + 0.5, 0.0, 1.0), 2.0 * lineHalf / width);
}

// Lines across the pitch, lines along it and arcs never need more than one look each.
float lines(vec2 p, vec2 width)
{
    vec2 q = abs(p);
    vec3 beyondAcross = step(vec3(half_.y, 20.15, 9.15) + lineHalf, q.yyy) * 99.0;
    vec3 across = abs(q.xxx - vec3(half_.x, 28.5, 39.5)) + beyondAcross;
    float white = cover(min(min(across.x, across.y), min(across.z, q.x + beyondAcross.x)), width.x);

    vec3 beyondAlong = step(q.xxx, vec3(-1.0, 28.5, 39.5) - lineHalf) + step(half_.x + lineHalf, q.x);
    vec3 along = abs(q.yyy - vec3(half_.y, 20.15, 9.15)) + beyondAlong * 99.0;
    white = max(white, cover(min(min(along.x, along.y), along.z), width.y));

    // The middle of the nearest arc, and its radius; the first two middles are spots.
    vec3 arc = q.x < 14.0 ? vec3(0.0, 0.0, 9.15) : q.x < 40.0 ? vec3(34.0, 0.0, 9.15) : vec3(half_, 1.0);
    float away = length(q - arc.xy), awayWidth = min(fwidth(away), 1.0) + 0.0001;
    bool isCut = arc.x == 34.0 ? q.x > 28.5 : q.x > half_.x || q.y > half_.y;
    white = max(white, isCut ? 0.0 : cover(away - arc.z, awayWidth));
    return max(white, clamp((0.13 - away) / awayWidth + 0.5, 0.0, 1.0));
}

void main()
{
    vec2 p = position.xz;
    vec2 width = fwidth(p) + 0.0001;
    float footprint = width.x + width.y;
    // One level instead of two; the grain fades before it would shimmer.
    vec3 lawn = textureLod(_PatternTex, p / vec2(101.0, 74.0) + 0.5, floor(log2(footprint * 4.0 + 1.0))).rgb;
    vec2 blade = fract(floor(p * vec2(70.0, 46.0) + lawn.b * 9.0) * vec2(0.1273, 0.3719));
    float blades = fract((blade.x + 3.1) * (blade.y + 7.7) * (blade.x + blade.y + 41.3)) - 0.5;
    float grain = (lawn.b - 0.5) * 0.24 + blades * clamp(1.0 - footprint * 26.0, 0.0, 1.0) * 0.17;
    // From close by, single tips that stand in the light or in the shade of others.
    if (footprint < 0.015)
    {
        vec2 tip = fract(floor(p * vec2(230.0, 95.0) + blades * 5.0) * vec2(0.1731, 0.2917));
        grain += (fract((tip.x + 2.3) * (tip.y + 5.1) * (tip.x + tip.y + 37.7)) - 0.55) * (0.4 - footprint * 26.0);
    }
    vec3 grass = mix(mix(_Dark.rgb, _Light.rgb, lawn.r), _Earth.rgb, lawn.g * 0.85) * (1.0 + grain);
    vec3 albedo = mix(grass * grass, vec3(0.86), lines(p, width) * (0.9 - lawn.g * 0.35 + grain));
    vec3 up = vec3(0.0, 1.0, 0.0);
    pixel = shown(lit(albedo, position, up, 0.0, sunShare(position, up, true)), 1.0);
}
