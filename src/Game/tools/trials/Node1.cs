/// <summary>An id with a position.</summary>
public class LVO
{
    public string id = "";
    public float posX;
}

/// <summary>A class to derive from.</summary>
public class Node1;

/// <summary>Holds a list of records, to test serialisation.</summary>
public class Node2 : Node1
{
    public List<LVO> list = [new() { id = "test", posX = 1.23f }, new() { id = "test2", posX = 21.23f }];
}
