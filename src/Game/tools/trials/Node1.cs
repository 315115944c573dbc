/// <summary>A thing and its place on a line.</summary>
public class LVO
{
    public string id = "";
    public float posX;
}

/// <summary>A class to derive from.</summary>
public class Node1;

/// <summary>Holds a list of records, to try how they are stored.</summary>
public class Node2 : Node1
{
    public List<LVO> list = [new() { id = "test", posX = 1.23f }, new() { id = "test2", posX = 21.23f }];
}
