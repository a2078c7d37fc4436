layout(location = 0) in vec2 position;
layout(location = 1) in vec2 inside;
layout(location = 2) in vec4 tint;
uniform mat4 view;
out vec2 place;
out vec4 light;

void main()
{
    place = inside;
    light = tint;
    gl_Position = view * vec4(position, 0.0, 1.0);
}
