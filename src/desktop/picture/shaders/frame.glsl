#version 330 core

// What is the same for everything that one camera sees.
layout(std140) uniform Frame
{
    mat4 toScreen;
    mat4 toShadow;
    vec4 eye;            // w: seconds
    vec4 towardsSun;     // w: 1 / (haze distance)²
    vec4 sun;            // w: size of a shadow texel, 0 without shadows
    vec4 skyLight;       // w: metres from a place on a person to where his own shadow is asked for
    vec4 bounceLight;
    vec4 haze;
    vec4 skyTop;
    vec4 roofOpening;    // half length, half width, rounding, height; all 0 in the open
};
