// Where the light changes sharply, a pixel takes some of its two neighbours across the edge.
uniform sampler2D _Picture;

out vec4 pixel;

void main()
{
    ivec2 at = ivec2(gl_FragCoord.xy), last = textureSize(_Picture, 0) - 1;
    vec3 own = texelFetch(_Picture, at, 0).rgb;
    vec3 across = (texelFetch(_Picture, ivec2(max(at.x - 1, 0), at.y), 0).rgb
        + texelFetch(_Picture, ivec2(min(at.x + 1, last.x), at.y), 0).rgb) * 0.5 - own;
    vec3 down = (texelFetch(_Picture, ivec2(at.x, max(at.y - 1, 0)), 0).rgb
        + texelFetch(_Picture, ivec2(at.x, min(at.y + 1, last.y)), 0).rgb) * 0.5 - own;
    // A step of a stair differs both ways; a straight edge only one, and stays sharp.
    float stair = min(dot(across, across), dot(down, down));
    pixel = vec4(own + (across + down) * clamp(stair * 90.0 - 0.04, 0.0, 0.3), 1.0);
}

#vertex
// One triangle that covers the window.
void main()
{
    gl_Position = vec4(gl_VertexID == 1 ? 3.0 : -1.0, gl_VertexID == 2 ? 3.0 : -1.0, 0.0, 1.0);
}
