/// <summary>The record of a bullet.</summary>
public class BulletBaseCA : CABase;
