/// <summary>A record that testers can choose: its id, and what stands on its cell.</summary>
public record struct CellData(int cellId, string cellName);
