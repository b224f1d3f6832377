// uv: metres from a spectator's seat; normal: the own moment and the side; colour: the coat, and in alpha the skin.
void main()
{
    vec2 head = (uv - vec2(0.0, 0.86)) / vec2(0.115, 0.15);
    vec2 trunk = vec2(abs(uv.x), uv.y);
    float shoulder = 0.66 - max(trunk.x - 0.1, 0.0) * 0.55;
    bool isHead = dot(head, head) < 1.0;
    // A neighbour's outline, a little bent by each one's own moment, keeps the rows from looking stamped.
    bool isTrunk = trunk.y < shoulder && trunk.x < 0.235 + normal.x * 0.04;
    if (!isHead && !isTrunk)
        discard;
    vec3 skin = mix(vec3(0.30, 0.19, 0.13), vec3(0.86, 0.66, 0.54), colour.a);
    vec3 hair = skin * (0.18 + 0.4 * step(0.8, normal.x));
    vec3 albedo = isHead ? (head.y > 0.25 ? hair : skin) : colour.rgb;
    // Light from above and in front; between the bodies it is darker.
    float light = (isHead ? 0.95 : 0.55 + 0.42 * uv.y / 0.66) * (0.92 - 0.5 * trunk.x);
    vec3 shade = albedo * albedo * (skyLight.rgb * 0.75 + sun.rgb * 0.42) * light;
    vec3 toEye = eye.xyz - position;
    float far = dot(toEye, toEye) * towardsSun.w;
    pixel = shown(mix(shade, haze.rgb, far / (1.0 + far)), 1.0);
}

#vertex
uniform vec4 _Joy = vec4(0.0);

void move(inout vec3 place, inout vec3 person)
{
    float joy = person.y > 0.5 ? _Joy.y : _Joy.x;
    float moment = person.x * 6.2832;
    float sway = sin(eye.w * 1.3 + moment) * 0.02;
    float jump = max(sin(eye.w * (7.0 + person.x * 3.0) + moment * 3.0), 0.0) * joy;
    place.y += (jump * 0.38 + joy * 0.22 * person.x) + sway * 0.5;
    place.x += sway * atUv.y;
}
