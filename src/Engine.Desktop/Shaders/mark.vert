layout(location = 0) in vec3 position;
layout(location = 1) in vec2 map;
layout(location = 2) in vec4 colour;
layout(location = 3) in vec4 pattern;
uniform mat4 camera;

#include light.glsl

out vec2 at;
out vec4 paint;
out vec4 haze;
flat out int figure;

void main()
{
    vec3 way = eye - position;
    gl_Position = camera * vec4(position, 1.0);
    // A little nearer to the eye than it is, so the waves beside it do not swallow it but a ship before it still hides it.
    vec4 nearer = camera * vec4(position + way * min(0.5, 0.012 + 1.6 / length(way)), 1.0);
    gl_Position.z = nearer.z / nearer.w * gl_Position.w;
    at = map;
    paint = colour;
    haze = veil(position);
    figure = int(pattern.x * 255.0 + 0.5);
}
