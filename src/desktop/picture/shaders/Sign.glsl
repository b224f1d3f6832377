// Names and bars that belong to a place in the scene, and are read over whatever stands there.
#ifdef TEXTURED
uniform sampler2D _BaseMap;
#endif

void main()
{
    pixel = colour;
#ifdef TEXTURED
    pixel *= texture(_BaseMap, uv, -0.5);
#endif
}

#vertex
// Along the line of sight, so that it stays where it is on the screen.
void corner() { position = mix(position, eye.xyz, 0.2); }
