-- The way from scene to scene. Places go by their names in the texts: "Saltlamp" for "Place/Saltlamp".

-- Covers the screen with the way between two places, then runs the action; the screen opens again when all has loaded
function BehindLoading(action, from, to)
  Panels():OpenLoading("", Json.encode({ from = from, to = to }), action, "")
end

-- Leaves for another scene
function Travel(scene, from, to)
  BehindLoading(function() CS.CBus.Instance:ChangeScene(scene) end, from, to)
end
