/// <summary>The record of a ring that stands still.</summary>
public class BulletControllerFixedCA : BulletControllerBaseCA;
