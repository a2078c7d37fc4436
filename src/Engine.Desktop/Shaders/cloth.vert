layout(location = 0) in vec2 position;  // -1 at the mast to 1 at the loose end, -1 below to 1 above
uniform mat4 model;
uniform mat4 camera;
uniform float time;
uniform vec2 size;
out vec3 place;
out vec3 facing;
out vec2 at;
out vec4 surface;

void main()
{
    float along = position.x * 0.5 + 0.5, below = 0.5 - position.y * 0.5;
    float phase = along * 7.0 + below * 1.2 - time * 7.5, reach = 0.085 * size.x * sqrt(along);
    // The loose end hangs a little, and each fold takes some of the length.
    vec4 spot = model * vec4(reach * sin(phase), (1.0 - below) * size.y - 0.1 * size.y * along * along, along * size.x * 0.96, 1.0);
    gl_Position = camera * spot;
    place = spot.xyz;
    facing = mat3(model) * vec3(1.0, 0.0, -reach * 7.0 / size.x * cos(phase));
    at = vec2(along, below);
    surface = vec4(0.0, 0.0, 0.0, 0.6);
}
