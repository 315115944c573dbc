namespace tarn.home;

/// <summary>Marks a cell's picture. The game doesn't use this.</summary>
public class DrawTile : Component;
