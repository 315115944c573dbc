namespace Scenes.Protocol;

/// <summary>Just before the pool loads a record's scene.</summary>
public delegate void ScenePreLoad(ISceneInfo sceneInfo);

/// <summary>A record's scene has loaded.</summary>
public delegate void SceneLoaded(int status, ISceneInfo sceneInfo);

/// <summary>A record's scene unloads.</summary>
public delegate void SceneUnloaded(int status, ISceneInfo sceneInfo);

/// <summary>Reports the progress of a load, from 0 to 1.</summary>
public delegate void SceneLoadProgress(ISceneInfo sceneInfo, float progress);

/// <summary>Another scene became the active one.</summary>
public delegate void SceneChanged(string lastScene, string currentScene);
