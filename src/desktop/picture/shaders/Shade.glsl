// How much of its light the lawn keeps. colour: red where shadows may lie, in its alpha the strength of a soft round spot.
void main()
{
    vec2 away = uv * 2.0 - 1.0;
    float spot = max(1.0 - dot(away, away), 0.0);
    vec3 sunlight = sun.rgb * (towardsSun.y * 0.85 + 0.15) * inTheOpen(position, 1.3);
    float shadow = (1.0 - fromMap(position, vec3(0.0, 1.0, 0.0), true)) * colour.r;
    pixel = vec4(sqrt(1.0 - sunlight * shadow / (sunlight + skyLight.rgb)) * (1.0 - spot * spot * colour.a), 1.0);
}
