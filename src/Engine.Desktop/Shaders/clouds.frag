in vec2 at;
uniform sampler2D picture;
out vec4 pixel;

#include light.glsl

// As they come to the screen, thinner towards the horizon.
void main()
{
    vec4 cloud = texture(picture, at);
    pixel = vec4(printed(cloud.rgb * cloud.rgb * 1.25), cloud.a * smoothstep(0.0, 0.05, at.y));
}
