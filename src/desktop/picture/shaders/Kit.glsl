// uv: the place on the kit's picture. colour: the light that reaches it, how far to the front it is, how far to the side.
uniform vec4 _BaseColor = vec4(1.0);
uniform vec4 _Color = vec4(0.0);
uniform vec4 _UseBadges = vec4(0.0);
uniform vec4 _UseKitText = vec4(0.0);
uniform sampler2D _Folds, _Badge, _PlayerName, _PlayerNumber, _PlayerShortsNumber;

// Where a club's kit wants its prints; these values put them where they usually are.
uniform vec4 _NameYOffset = vec4(0.0198), _NameXScale = vec4(0.866), _NameYScale = vec4(2.0);
uniform vec4 _NumberOffset = vec4(0.026), _NumberXScale = vec4(1.3), _NumberYScale = vec4(1.194);
uniform vec4 _NumberXOffsetShorts = vec4(-0.015), _NumberYOffsetShorts = vec4(-0.015);
uniform vec4 _NumberXScaleShorts = vec4(1.1), _NumberYScaleShorts = vec4(0.8);

const float shortsBegin = 0.56, socksBegin = 0.81;

#ifdef TEXTURED
uniform sampler2D _BaseMap;

vec3 dyed(vec2 at, float blur) { return texture(_BaseMap, at, blur).rgb; }
#else
uniform sampler2D _ShirtPattern;
uniform vec4 _ShirtPrimary = vec4(1.0), _ShirtSecondary = vec4(1.0), _ShortsPrimary = vec4(1.0), _SocksPrimary = vec4(1.0);
uniform vec4 _TrimPrimary = vec4(1.0), _TrimSecondary = vec4(1.0);

vec3 dyed(vec2 at, float blur)
{
    vec3 cut = texture(_ShirtPattern, at, blur).rgb;
    vec3 ground = at.y < shortsBegin ? _ShirtPrimary.rgb : at.y < socksBegin ? _ShortsPrimary.rgb : _SocksPrimary.rgb;
    return mix(mix(mix(ground, _ShirtSecondary.rgb, cut.r), _TrimPrimary.rgb, cut.g), _TrimSecondary.rgb, cut.b);
}
#endif

// A pixel covers so many metres. One level of the picture is half as dear as two.
vec4 printed(sampler2D picture, vec2 at, vec2 middle, vec2 size, float metres)
{
    vec2 place = (at - middle) / size * vec2(1.0, -1.0);
    float texels = metres / size.y * float(textureSize(picture, 0).y);
    vec4 ink = textureLod(picture, place + 0.5, floor(log2(max(texels, 1.0)) + 0.2));
    return max(abs(place.x), abs(place.y)) < 0.5 ? ink : vec4(0.0);
}

// Letters come white with a black edge. On light cloth they are turned dark; the edge takes the cloth's main colour.
vec3 lettered(vec3 cloth, vec3 ground, vec4 ink)
{
    vec3 letter = dot(ground, vec3(0.3, 0.59, 0.11)) > 0.6 ? vec3(0.07, 0.08, 0.12) : vec3(0.98);
    return mix(cloth, ink.rgb * (letter - ground) + ground, ink.a * _UseKitText.x);
}

void main()
{
    vec3 albedo = dyed(uv, -0.4);
    bool isFront = colour.g > 0.5, isShirt = uv.y < shortsBegin;
    // In metres, as somebody sees it who faces this side.
    vec2 at = vec2((isShirt ? uv.x : colour.b) * 0.8 - 0.4, isShirt ? 1.56 - uv.y * 1.2 : 2.18 - uv.y * 2.0);
    float wide = max(fwidth(at.x), fwidth(at.y)) * 0.7;
    vec3 ground = dyed(vec2(0.49, isShirt ? 0.08 : 0.7) - vec2(isShirt ? 0.0 : 0.1, 0.0), -16.0);
    // Piping runs down the outside of the shorts only.
    if (!isShirt && uv.y < socksBegin && abs(at.x) < 0.1)
        albedo = ground;
    if (!isFront && isShirt)
    {
        // Stripes and hoops leave a plain field for name and number; a shirt in halves does without.
        bool isEven = distance(dyed(vec2(0.4, 0.5), -16.0), dyed(vec2(0.6, 0.5), -16.0)) < 0.1;
        vec2 beyond = abs(at - vec2(0.0, 1.28)) - vec2(0.127, 0.19);
        albedo = mix(albedo, ground, isEven ? smoothstep(0.002, -0.002, max(beyond.x, beyond.y)) * _UseKitText.x : 0.0);
        at.x = -at.x;
        vec2 name = vec2(0.3 * _NameXScale.x, 0.034 * _NameYScale.x), number = vec2(0.215 * _NumberXScale.x, 0.25 * _NumberYScale.x);
        albedo = lettered(albedo, ground, printed(_PlayerNumber, at, vec2(0.0, 1.215 + _NumberOffset.x), number, wide));
        albedo = lettered(albedo, ground, printed(_PlayerName, at, vec2(0.0, 1.39 + _NameYOffset.x), name, wide));
    }
    else if (isFront)
    {
        vec2 middle = isShirt ? vec2(-0.078, 1.38) : vec2(0.135 + _NumberXOffsetShorts.x, 0.725 + _NumberYOffsetShorts.x);
        vec2 size = isShirt ? vec2(0.075) : vec2(0.07 * _NumberXScaleShorts.x, 0.105 * _NumberYScaleShorts.x);
        albedo = lettered(albedo, ground, printed(_PlayerShortsNumber, at, middle, size, wide));
        vec4 badge = printed(_Badge, at, vec2(0.078, 1.38), vec2(0.062, 0.07), wide);
        albedo = mix(albedo, badge.rgb, badge.a * _UseBadges.x);
    }

    // Cloth can't shine as a screen can; pure violet and turquoise would look lit from within.
    float vivid = (max(albedo.r, max(albedo.g, albedo.b)) - min(albedo.r, min(albedo.g, albedo.b))) * albedo.b;
    albedo = mix(albedo, vec3(dot(albedo, vec3(0.3, 0.59, 0.11))), smoothstep(0.5, 1.0, vivid) * 0.3);

    // Folds lean towards the light or away from it. At the sides, where front and back meet, the cloth is smooth.
    vec3 folds = texture(_Folds, vec2(colour.b, uv.y * 0.5 + (isFront ? 0.0 : 0.5))).rgb;
    vec3 facing = normalize(normal), right = normalize(vec3(facing.z, 0.0001, -facing.x));
    vec2 lean = (folds.rg - 0.5) * 2.6 * smoothstep(0.04, 0.22, abs(colour.g - 0.5));
    facing = normalize(facing - right * lean.x + cross(facing, right) * lean.y);
    albedo = (albedo * _BaseColor.rgb * 0.88 + 0.05) * (0.7 + folds.b * 0.4);
    pixel = shown(litPerson(albedo, position, facing, colour.rrr, 0.012, sunOnPerson()), 1.0);
    pixel = glowing(pixel, _Color.rgb);
}
