/// <summary>The record of a controller that waits for cards.</summary>
public class CardControllerCA : AIControllerCA;
