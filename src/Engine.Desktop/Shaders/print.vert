layout(location = 0) in vec2 position;  // -1 to 1 over what is printed
uniform mat4 model;
uniform vec3 chartArea;
out vec2 at;

void main()
{
    at = position * 0.5 + 0.5;
    vec3 place = (model * vec4(position.x, 0.0, position.y, 1.0)).xyz;
    gl_Position = vec4((place.xz - chartArea.xy) * chartArea.z * 2.0, 0.0, 1.0);
}
