namespace tarn.home;

/// <summary>Marks a cell's picture.</summary>
public class DrawTile : Component;
