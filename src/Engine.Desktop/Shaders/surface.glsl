uniform float solid;        // 0 while glow is to come, which reads from the last channel what shines
#if defined(DRESSED) || defined(THIN)
uniform float opacity;
#endif
#ifdef DRESSED
uniform float rim;          // light along the edges
#endif
#if defined(DRESSED) || defined(THIN) || defined(CLOTH)
uniform vec4 kept[2];       // what this hides: its middle, and half the width that is kept clear; 0 where it hides nothing

// How much is left of what stands before something that is to be seen.
float left(vec3 place)
{
    float share = 1.0;
    for (int i = 0; i < 2; i++)
    {
        if (kept[i].w == 0.0) continue;
        vec3 way = kept[i].xyz - eye, own = place - eye;
        float far = length(way), along = max(dot(own, way) / (far * far), 0.01);
        float beside = length(own / along - way) / kept[i].w;
        share = min(share, max(smoothstep(0.6, 1.1, beside), smoothstep(0.9, 1.02, along)));
        if (i == 0) share = min(share, smoothstep(0.1, 0.4, length(own) / far));
    }
    return mix(0.12, 1.0, share);
}
#endif

// A painted surface as it comes to the screen.
vec4 seen(vec3 place, vec3 normal, vec4 paint, vec4 finish, float shade)
{
    vec3 light = lit(paint.rgb * paint.rgb, normal, place, finish, paint.a, shade);
    vec4 haze = veil(place);
    float cover = max(finish.y, solid);
#ifdef THIN
    cover = opacity;
#endif
#ifdef DRESSED
    float aside = 1.0 - abs(dot(normal, normalize(eye - place))), edge = rim * aside * aside, there = left(place);
    light += paint.rgb * edge * 1.4;
    if (opacity * there < 1.0) cover = min(opacity + edge, 1.0) * there;
#endif
    return vec4(develop(mix(light, haze.rgb, haze.a)), cover);
}
