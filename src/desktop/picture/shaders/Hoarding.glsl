// uv.x is counted in heights of the board. A new picture rolls in from above.
uniform sampler2D Texture2D_D6A3D20F, Texture2D_5F565E95;
uniform vec4 Vector1_AECB0D4A = vec4(0.0), Vector1_BA1D7BE4 = vec4(0.0);

vec3 scrolled(sampler2D picture, float down)
{
    vec2 size = vec2(textureSize(picture, 0)), at = vec2(uv.x * size.y / size.x + Vector1_BA1D7BE4.x, down);
    return textureGrad(picture, vec2(fract(at.x), at.y), dFdx(at) * 0.7, dFdy(at) * 0.7).rgb;
}

void main()
{
    float down = uv.y - min(Vector1_AECB0D4A.x, 1.0);
    vec3 light = scrolled(Texture2D_D6A3D20F, down);
    if (Vector1_AECB0D4A.x > 0.0)
        light = mix(light, scrolled(Texture2D_5F565E95, down + 1.0), step(down, 0.0));
    pixel = vec4(light * 0.84, 1.0);
}
