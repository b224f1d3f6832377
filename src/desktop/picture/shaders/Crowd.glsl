// uv: metres from a spectator's seat; colour: the coat in its light; normal: the skin in its light.
void main()
{
    vec2 head = (uv - vec2(0.0, 0.86)) * vec2(8.7, 6.7);
    float aside = abs(uv.x);
    bool isHead = dot(head, head) < 1.0;
    if (!isHead && (uv.y > 0.66 - max(aside - 0.1, 0.0) * 0.55 || aside > colour.a))
        discard;
    // Darker between the bodies, and hair above the brow.
    vec3 shade = isHead ? normal * (head.y > 0.25 ? 0.35 : 1.0) : colour.rgb * (0.72 + 0.4 * uv.y);
    pixel = vec4(shade * (1.0 - 0.45 * aside), 1.0);
}

#vertex
uniform vec4 _Joy = vec4(0.0);

// The normal brings each person's own moment and side, the colour's alpha the skin.
void corner()
{
    float own = normal.x, moment = own * 6.2832, joy = normal.y > 0.5 ? _Joy.y : _Joy.x;
    float sway = sin(eye.w * 1.3 + moment) * 0.02;
    float jump = max(sin(eye.w * (7.0 + own * 3.0) + moment * 3.0), 0.0) * joy;
    position.y += jump * 0.38 + joy * 0.22 * own + sway * 0.5;
    position.x += sway * uv.y;

    vec3 skin = mix(vec3(0.30, 0.19, 0.13), vec3(0.86, 0.66, 0.54), colour.a);
    vec3 towardsPitch = vec3(0.0, 0.6, 0.0);
    normal = shown(lit(skin * skin, position, towardsPitch, 0.0, 0.7), 1.0).rgb;
    colour = vec4(shown(lit(colour.rgb * colour.rgb, position, towardsPitch, 0.0, 0.6), 1.0).rgb, 0.235 + own * 0.04);
}
