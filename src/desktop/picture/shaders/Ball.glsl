// Brighter than its light would make it, and never in the shade of a roof: the eye must find it first.
uniform sampler2D _BaseMap;
uniform vec4 _Color = vec4(0.0);

void main()
{
    vec3 albedo = texture(_BaseMap, uv, -1.0).rgb, facing = normalize(normal);
    pixel = shown(litPerson(albedo, position, facing, vec3(1.0), 0.2, 1.0) + albedo * albedo * (0.2 + 0.14 * facing.y), 1.0);
    pixel = glowing(pixel, _Color.rgb);
}

#vertex
uniform vec4 _Growth = vec4(1.0);

// It grows from its lowest point, so that it does not sink into the grass.
void corner()
{
    vec3 middle = toWorld[3].xyz, lowest = middle - vec3(0.0, distance(position, middle), 0.0);
    position = lowest + (position - lowest) * _Growth.x;
}
