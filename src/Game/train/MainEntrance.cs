/// <summary>The root of the main scene.</summary>
public class MainEntrance : SceneBase;
