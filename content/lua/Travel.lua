-- Changes between scenes. Places are stations and levels by their ids, or names in the texts: "Viaduct" for "Place/Viaduct".

function PlaceName(place)
  local record = type(place) == "number" and GetCA(place)
  return record and (record.levelName or record.name) or Text("Place/" .. place)
end

-- Covers the screen with the way between two places, then runs the action; the screen opens again when everything has loaded.
-- Does nothing while another scene change is under way.
function BehindLoading(action, from, to)
  if CS.CBus.Instance.IsBetweenScenes then return end
  Server.Hurry()
  Panels():OpenLoading("", Json.encode({ from = from, to = to }), action, "")
end

-- Changes the scene; "leave" ends what must end before, once the screen is covered
function Travel(scene, from, to, leave)
  BehindLoading(function()
    if leave then leave() end
    CS.CBus.Instance:ChangeScene(scene)
  end, from, to)
end
