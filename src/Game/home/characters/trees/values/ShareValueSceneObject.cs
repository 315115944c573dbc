namespace Simple.BehaviorTree;

/// <summary>A shared object of the scenes.</summary>
public class ShareValueSceneObject : ShareValue<SceneObject>;
