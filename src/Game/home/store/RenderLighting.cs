/// <summary>The ambient light of a scene.</summary>
public record struct RenderLighting(Color skyColor, Color groundColor, Color equatorColor, float ambientLight);
