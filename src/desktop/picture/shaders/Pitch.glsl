// The pattern covers the lawn: red is the mowing, green the wear, blue the grain.
uniform sampler2D _PatternTex;
uniform vec4 _Light = vec4(0.385, 0.565, 0.235, 1.0);
uniform vec4 _Dark = vec4(0.305, 0.485, 0.195, 1.0);
uniform vec4 _Earth = vec4(0.52, 0.49, 0.30, 1.0);

const vec2 half_ = vec2(45.0, 32.0);
const float lineHalf = 0.06;

// How much of the pixel a line covers whose middle is d away; there are so many pixels to a metre.
float cover(float d, float pixels)
{
    return min(clamp((lineHalf - abs(d)) * pixels + 0.5, 0.0, 1.0), 2.0 * lineHalf * pixels);
}

// Lines across the pitch, lines along it and arcs never need more than one look each.
float lines(vec2 p, vec2 pixels)
{
    vec2 q = abs(p);
    vec3 beyondAcross = step(vec3(half_.y, 20.15, 9.15) + lineHalf, q.yyy) * 99.0;
    vec3 across = abs(q.xxx - vec3(half_.x, 28.5, 39.5)) + beyondAcross;
    float white = cover(min(min(across.x, across.y), min(across.z, q.x + beyondAcross.x)), pixels.x);

    vec3 beyondAlong = step(q.xxx, vec3(-1.0, 28.5, 39.5) - lineHalf) + step(half_.x + lineHalf, q.x);
    vec3 along = abs(q.yyy - vec3(half_.y, 20.15, 9.15)) + beyondAlong * 99.0;
    white = max(white, cover(min(min(along.x, along.y), along.z), pixels.y));

    // The middle of the nearest arc, and its radius; the first two middles are spots.
    vec3 arc = q.x < 14.0 ? vec3(0.0, 0.0, 9.15) : q.x < 40.0 ? vec3(34.0, 0.0, 9.15) : vec3(half_, 1.0);
    float away = length(q - arc.xy), arcPixels = 1.0 / (min(fwidth(away), 1.0) + 0.0001);
    bool isCut = arc.x == 34.0 ? q.x > 28.5 : q.x > half_.x || q.y > half_.y;
    white = max(white, isCut ? 0.0 : cover(away - arc.z, arcPixels));
    return max(white, clamp((0.13 - away) * arcPixels + 0.5, 0.0, 1.0));
}

void main()
{
    vec2 p = position.xz;
    vec2 width = fwidth(p) + 0.0001, pixels = 1.0 / width;
    float footprint = width.x + width.y;
    // One level instead of two.
    vec3 lawn = textureLod(_PatternTex, p / vec2(101.0, 74.0) + 0.5, floor(log2(footprint * 4.0 + 1.0))).rgb;
    // Tufts as fine as the picture can show from here, taller than wide: blades from close by, a nap from the stands.
    vec2 finest = min(pixels * (width.x < width.y ? vec2(0.67, 0.38) : vec2(0.38, 0.67)), vec2(500.0, 250.0));
    // Its exponent alone is the next lower power of two, so that tufts keep their places while the camera moves.
    vec2 tuft = floor(p * intBitsToFloat(floatBitsToInt(finest) & 0x7F800000));
    vec2 lot = fract(tuft * vec2(0.1031, 0.1173) + lawn.b * 0.1);
    lot += dot(lot, lot.yx + 33.33);
    float blades = fract((lot.x + lot.y) * lot.x) - 0.5;
    float grain = (lawn.b - 0.5) * 0.42 + blades * mix(0.28, 0.1, clamp(footprint * 20.0 - 0.2, 0.0, 1.0));
    vec3 grass = mix(mix(_Dark.rgb, _Light.rgb, lawn.r), _Earth.rgb, lawn.g * 0.85) * (1.0 + grain);
    // Where it grows thinner it is drier, too.
    grass.r += (0.5 - lawn.b) * 0.05;
    vec3 albedo = mix(grass * grass, vec3(0.86), lines(p, pixels) * (0.9 - lawn.g * 0.35 + grain));
    // The shadows of people and things are laid over it.
    pixel = shown(lit(albedo, position, vec3(0.0, 1.0, 0.0), 0.0, inTheOpen(position, 1.3)), 1.0);
}
