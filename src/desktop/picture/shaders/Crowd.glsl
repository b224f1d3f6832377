// The picture's red is the coat, its green the skin and its blue the scarf. Edges are blended, so nothing flickers.
uniform sampler2D _MainTex;

flat in vec3 coat, skin, scarf;

void main()
{
    // One level instead of two, and the softer one.
    vec4 parts = textureLod(_MainTex, uv, min(floor(log2(fwidth(uv.x) * 512.0) + 1.6), 5.0));
    pixel = vec4(coat * parts.r + skin * parts.g + scarf * parts.b + vec3(0.05, 0.058, 0.078), parts.a);
}

#vertex
uniform sampler2D _MaskTex;
uniform vec4 ColumnOffset = vec4(0.0), TeamColour = vec4(1.0), TeamColour3 = vec4(0.6), _TimeSpeed = vec4(1.0);

flat out vec3 coat, skin, scarf;

const float wide = 0.76, lowest = 0.5, highest = 2.1;

// Darker and greyer than it is, so that the players stand out against it.
vec3 muted(vec3 paint, vec3 light) { return mix(paint, vec3(dot(paint, vec3(0.3, 0.5, 0.2))), 0.25) * light; }

// All four corners come on the seat. The normal brings its place in the stand and a lot, the colour's alpha the skin.
void corner()
{
    float lot = fract(atNormal.z + toWorld[3].x * 0.013 + toWorld[3].z * 0.007);
    float own = fract(lot * 37.0), kind = floor(fract(lot * 211.0) * 4.0), time = eye.w * _TimeSpeed.x;
    vec2 wearing = textureLod(_MaskTex, atNormal.xy, 0.0).rg;
    vec3 light = sqrt(skyLight.rgb * 0.5 + 0.14 + sun.rgb * 0.15 * inTheOpen(position, 5.0)) * (0.86 + 0.2 * own);
    coat = muted(lot < wearing.r ? TeamColour.rgb : lot < wearing.r + wearing.g ? TeamColour3.rgb * 1.3 : colour.rgb, light);
    scarf = muted(lot < wearing.r ? TeamColour3.rgb * 1.3 : TeamColour.rgb, light);
    skin = mix(vec3(0.30, 0.19, 0.13), vec3(0.80, 0.61, 0.50), colour.a) * light;

    // A few always stand, and a few never get up.
    float pose = ColumnOffset.x == 0.0 && own > 0.93 ? 0.5 : ColumnOffset.x == 0.5 && own < 0.1 ? 0.0 : ColumnOffset.x;
    float joy = step(0.7, pose), share = mix(0.01, (pose < 0.4 ? 1.36 : pose < 0.7 ? 1.74 : highest) - lowest, uv.y);
    float sway = sin(time * 1.1 + (position.x + position.z) * 0.25 + own * 2.5) * (0.025 + pose * 0.06);
    float jump = abs(sin(time * (3.6 + own * 1.6) + own * 40.0)) * 0.3 * joy;
    vec2 toEye = normalize(eye.xz - position.xz);
    // One seat in twenty is empty.
    float size = step(0.05, fract(lot * 89.0));
    position.xz += vec2(-toEye.y, toEye.x) * ((uv.x - 0.5) * wide + sway * uv.y) * size;
    position.y += lowest - 0.1 + share * (0.95 + 0.12 * own) + jump;
    uv = vec2(pose + (fract(lot * 13.0) < 0.5 ? uv.x : 1.0 - uv.x) * 0.25, (kind + 1.0 - share / (highest - lowest)) * 0.25);
}
