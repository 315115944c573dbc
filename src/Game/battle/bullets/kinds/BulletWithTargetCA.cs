/// <summary>The record of a bullet that follows its target.</summary>
public class BulletWithTargetCA : BulletBaseCA;
