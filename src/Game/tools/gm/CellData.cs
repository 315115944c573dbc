/// <summary>A record that testers can choose: its id, and the label of its cell.</summary>
public record struct CellData(int cellId, string cellName);
