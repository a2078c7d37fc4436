in vec2 at;
in vec4 paint;
in vec4 haze;
flat in int figure;
out vec4 pixel;

#include light.glsl

// Inside above 0; as soft as a pixel.
float edge(float inside)
{
    return clamp(inside / max(fwidth(inside), 0.0001) + 0.5, 0.0, 1.0);
}

float shown()
{
    float far = length(at), side = abs(at.x);
    if (figure == 1)    // arrows, one after the other
    {
        float along = fract((at.y + side * 2.2) / 7.0);
        return edge(0.92 - side) * (0.25 + 0.75 * edge(0.5 - abs(along - 0.5) * 2.0));
    }
    if (figure == 2) return edge(0.98 - far) * max(edge(far - 0.9), 0.14);
    if (figure == 3) return edge(0.98 - far);
    if (figure == 4)    // one arrow: a head on a shaft
    {
        float head = min(at.y, 0.95 - at.y - side * 1.05), shaft = min(min(0.36 - side, at.y + 0.95), 0.1 - at.y);
        return edge(max(head, shaft));
    }
    return edge(1.0 - side);
}

void main()
{
    vec3 colour = develop(mix(paint.rgb * paint.rgb * 1.15, haze.rgb, haze.a));
    pixel = vec4(colour, paint.a * shown() * (1.0 - 0.6 * haze.a));
}
