uniform sampler2D _Picture;

out vec4 pixel;

void main()
{
    ivec2 size = textureSize(_Picture, 0);
    pixel = texelFetch(_Picture, ivec2(gl_FragCoord.x, float(size.y) - gl_FragCoord.y), 0);
}

#vertex
// One triangle that covers the window.
void main()
{
    gl_Position = vec4(gl_VertexID == 1 ? 3.0 : -1.0, gl_VertexID == 2 ? 3.0 : -1.0, 0.0, 1.0);
}
