// The whole picture once more, on its way to the window.
uniform sampler2D _Picture;

out vec4 pixel;

// Where the light changes sharply, a pixel takes some of its two neighbours across the edge.
vec3 smoothed(vec3 own, ivec2 at)
{
    ivec2 last = textureSize(_Picture, 0) - 1;
    vec3 across = (texelFetch(_Picture, ivec2(max(at.x - 1, 0), at.y), 0).rgb
        + texelFetch(_Picture, ivec2(min(at.x + 1, last.x), at.y), 0).rgb) * 0.5 - own;
    vec3 down = (texelFetch(_Picture, ivec2(at.x, max(at.y - 1, 0)), 0).rgb
        + texelFetch(_Picture, ivec2(at.x, min(at.y + 1, last.y)), 0).rgb) * 0.5 - own;
    // A step of a stair differs both ways; a straight edge only one, and stays sharp.
    float stair = min(dot(across, across), dot(down, down));
    return own + (across + down) * clamp(stair * 90.0 - 0.04, 0.0, 0.3);
}

#ifdef FOCUSED
uniform sampler2D _Depths;
uniform vec4 _Lens;    // metres to what is sharp, near and far end of the view, pixels of the widest blur

float blurAt(ivec2 at)
{
    float away = _Lens.y * _Lens.z / (_Lens.z - texelFetch(_Depths, at, 0).r * (_Lens.z - _Lens.y));
    return _Lens.w * clamp(1.25 - _Lens.x * 2.0 / away, 0.0, 1.0);
}

// Only what is out of focus itself runs into its neighbours, so people keep their outlines.
vec3 focused(vec3 own, ivec2 at)
{
    const int looks = 28;
    float radius = blurAt(at);
    if (radius < 0.6)
        return own;
    vec2 size = vec2(textureSize(_Picture, 0));
    vec4 sum = vec4(own, 1.0);
    // Each pixel looks in other directions than its neighbours, or thin lines would come out several times.
    float first = fract(52.9829189 * fract(dot(gl_FragCoord.xy, vec2(0.06711056, 0.00583715)))) * 6.2831853;
    for (int i = 0; i < looks; i++)
    {
        float away = radius * sqrt((float(i) + 0.5) / float(looks)), turn = first + float(i) * 2.39996;
        vec2 there = clamp(gl_FragCoord.xy + away * vec2(cos(turn), sin(turn)), vec2(0.5), size - 0.5);
        float share = clamp(blurAt(ivec2(there)) - away + 1.0, 0.0, 1.0);
        sum += vec4(textureLod(_Picture, there / size, 0.0).rgb, 1.0) * share;
    }
    return sum.rgb / sum.a;
}
#endif

// As a film lab would: a calmer lawn that leaves the shirts their colours, cool shadows, warm lights, and corners that
// lead the eye inwards.
vec3 graded(vec3 light)
{
    light += max(light.g - max(light.r, light.b), 0.0) * vec3(0.02, -0.10, 0.22);
    float grey = dot(light, vec3(0.3, 0.59, 0.11));
    light = mix(light, light * light * (3.0 - 2.0 * light), 0.25) * mix(vec3(0.95, 0.99, 1.07), vec3(1.04, 1.0, 0.97), grey);
    vec2 aside = gl_FragCoord.xy / vec2(textureSize(_Picture, 0)) - 0.5;
    float edge = dot(aside, aside);
    return light * (1.05 - edge * edge * 1.1);
}

void main()
{
    ivec2 at = ivec2(gl_FragCoord.xy);
    vec3 light = texelFetch(_Picture, at, 0).rgb;
#ifdef SMOOTH
    light = smoothed(light, at);
#endif
#ifdef FOCUSED
    light = focused(light, at);
#endif
#ifdef GRADED
    light = graded(light);
#endif
    pixel = vec4(light, 1.0);
}

#vertex
// One triangle that covers the window.
void main()
{
    gl_Position = vec4(gl_VertexID == 1 ? 3.0 : -1.0, gl_VertexID == 2 ? 3.0 : -1.0, 0.0, 1.0);
}
