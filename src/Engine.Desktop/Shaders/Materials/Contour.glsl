// A line around the shape in the picture, laid over the scene.
uniform sampler2D _SceneTex;
uniform vec4 _Color;
uniform float _Width;

vec4 paint(vec2 at)
{
    float around = 0.0;
    for (int index = 0; index < 16; index++)
    {
        float angle = float(index) * 0.3926991;
        around = max(around, picture(at + vec2(cos(angle), sin(angle)) * _Width / imageSize).a);
    }
    return mix(texture(_SceneTex, at), vec4(_Color.rgb, 1.0), around * (1.0 - picture(at).a) * _Color.a);
}
