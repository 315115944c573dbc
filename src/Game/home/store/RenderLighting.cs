/// <summary>The light from everywhere in a scene.</summary>
public record struct RenderLighting(Color skyColor, Color groundColor, Color equatorColor, float ambientLight);
